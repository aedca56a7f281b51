/*
 * Turns each text that the camera reads into a typed code and acts on its kind. `read` parses the
 * text and starts `follow`, which does the request or opens the event dialog. While that work
 * runs, `isBusy` replaces the moving bar with a spinner. The screen is then left or replaced
 * through the `scanner` handle, or the camera is told to read again after a pause.
 */
import { useRef, useState } from 'react';

import { ScreenFrame } from '@/common/components/screen/ScreenFrame';
import { MixPanelEvent, trackEvent } from '@/core/analytics/analytics';
import { EQuetQR } from '@/core/constants/surveys';
import { translate } from '@/core/i18n/translate';
import type { ScreenProps } from '@/core/navigation/screens';
import { popupCancel, showToastError } from '@/core/utils/interaction';
import { diemDanhTKB } from '@/network/calls/sessions';
import { QrCamera } from '@/platform/QrCamera';
import type { QrCameraHandle } from '@/platform/types';

import { CustomeMaker } from './CustomeMaker';
import { checkIn, openOwnEvents, register } from './eventCode';
import { passGate } from './libraryCode';
import { ModalSuKien } from './ModalSuKien';
import { type PosterEvent, type QrCode, readQrCode } from './qrCode';
import { scannerInFront } from './scannerRoute';

// Milliseconds. The camera still sees the code that it has just read, and would read it again at once.
const AFTER_WRONG_CODE = 3000;
/**
 * Counted from the moment the event's dialog is closed.
 */
const AFTER_EVENT = 10_000;
/**
 * This and the next one are pauses before the screen is left, not before the camera reads again.
 */
const AFTER_GATE = 500;
const AFTER_LESSON = 1000;

declare module '@/core/navigation/screens' {
  interface ScreenParams {
    QRSCANNER: { onRefresh?: () => void };
  }
}

/** Reads the university's codes: library gate, lessons and events. */
export default function QRScanner({ route: { params } }: ScreenProps<'QRSCANNER'>) {
  const camera = useRef<QrCameraHandle>(null);
  const [isBusy, setIsBusy] = useState(false);
  const [event, setEvent] = useState<PosterEvent>();

  // The screen may be gone when the timer fires. The ref is then empty and the call is skipped.
  const readAgain = (wait: number) => setTimeout(() => camera.current?.readAgain(), wait);
  // `finally` ends the busy state after a rejected promise too, so the spinner can't stay behind.
  const whileBusy = (work: Promise<unknown>) => {
    setIsBusy(true);
    return work.finally(() => setIsBusy(false));
  };

  const follow = async (code: QrCode) => {
    // Must be taken before anything is awaited: it remembers the route that is in front now. Taken
    // after the answer, it could name a screen that the person has opened since, and `leave` would
    // close that one.
    const scanner = scannerInFront();
    switch (code.kind) {
      case EQuetQR.TAVLO_THU_VIEN:
        await passGate(params.onRefresh);
        setTimeout(scanner.leave, AFTER_GATE);
        break;
      case EQuetQR.TKB:
        await diemDanhTKB(code.lesson);
        setTimeout(scanner.leave, AFTER_LESSON);
        break;
      case EQuetQR.CHECK_IN:
        await checkIn(scanner, code.maDiemDanh);
        break;
      // There is nothing to wait for: the dialog opens and the busy state ends at once.
      case EQuetQR.THAM_GIA:
        setEvent(code.event);
    }
  };

  const read = (text: string) => {
    const code = readQrCode(text);
    // An unreadable text has no kind and is therefore tracked as well. The library's code is the
    // one exception.
    if (code?.kind !== EQuetQR.TAVLO_THU_VIEN) trackEvent(MixPanelEvent.QUET_MA_QR);
    if (code) {
      void whileBusy(follow(code));
    } else {
      showToastError(translate('tavlo:QR_fail'));
      readAgain(AFTER_WRONG_CODE);
    }
  };

  const closeEvent = () => {
    setEvent(undefined);
    readAgain(AFTER_EVENT);
  };
  // The dialog is closed before the question appears. Unlike `closeEvent`, this doesn't start the
  // camera again, since both callbacks are given ways that lead off this screen.
  const askToRegister = ({ maSuKien }: PosterEvent) => {
    setEvent(undefined);
    const scanner = scannerInFront();
    popupCancel(
      translate('tavlo:Notice_t'),
      'Bạn chắc chắn muốn gửi thông tin đăng ký tham gia sự kiện?',
      () => void whileBusy(register(scanner, maSuKien)),
      () => openOwnEvents(scanner, 0),
    );
  };

  return (
    <ScreenFrame title={translate('tavlo:Scan_QR')}>
      <QrCamera ref={camera} onRead={read} deniedText={translate('tavlo:QR_permission')}>
        <CustomeMaker visible={!isBusy} />
      </QrCamera>
      <ModalSuKien event={event} closeButton={closeEvent} onRegister={askToRegister} />
    </ScreenFrame>
  );
}
