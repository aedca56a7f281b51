import { appActions } from '@/core/store/appSlice';
import { dispatch } from '@/core/store/RXStore';
import { getSettingLich } from '@/network/calls/calendar';

/** The person's colours of the calendar kinds; without any, the tab shell fills in the defaults. */
export async function loadCalendarColors() {
  const settings = await getSettingLich();
  dispatch(appActions.setColorCalendar(settings?.data?.data?.result?.[0]?.danhSachSettingLich));
}
