import { useEffect, useState } from 'react';

import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';

import { EditMode } from './EditMode';
import { ViewMode } from './ViewMode';

/** The personnel record of whoever is signed in. Each mode starts anew, so nothing of one survives into the other. */
export default function HoSoNhanSu() {
  const [isEditing, setIsEditing] = useState(false);
  useEffect(() => trackEvent(MixPanelEvent.VAO_HO_SO_NHAN_SU), []);
  return isEditing ? <EditMode onSent={() => setIsEditing(false)} /> : <ViewMode onEdit={() => setIsEditing(true)} />;
}
