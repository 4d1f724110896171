import { flag, model, settable } from '#/utils/model';

/** How a video plays. */
export class MediaOption extends model('MediaOption', {
  isAutoplay: settable(flag('isAutoplay')),
  isLoop: settable(flag('isLoop')),
}) {
  constructor(isAutoplay?: boolean, isLoop?: boolean) {
    super({ isAutoplay, isLoop });
  }
}
