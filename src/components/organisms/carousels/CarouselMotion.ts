import { PlatformUtils } from '#/utils/PlatformUtils';

export interface MotionOptions {
  readonly childWidth: number;
  readonly delayTime: number;
  readonly autoScroll: boolean;
  readonly loop: boolean;
  /** Another screen covers the carousel. */
  readonly isCovered?: boolean;
  readonly itemCount: number;
  readonly onSnapToItem?: (index: number) => void;
}

export interface Stage {
  options(): MotionOptions;
  scrollTo(offset: number, isAnimated: boolean): void;
  showDot(index: number): void;
}

/** How long the copy of the first item stands before the first item takes its place. */
const copyDelay = 800;

/** Offsets come in fractions of a point: this far from a page still counts as the page. */
const tolerance = 0.02;

/** When an auto-scrolling carousel moves, and which page it stands on. It draws nothing itself. */
export class CarouselMotion {
  /** The one that it stands on, or is on its way to: a row of another width begins there. */
  page = 0;
  private selectedIndex = 0;
  private lastOffset?: number;
  /** The page that the last advance has told its owner about already. */
  private announced?: number;
  private timer?: ReturnType<typeof setTimeout>;
  private returnTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly stage: Stage) {}

  /** The items and, for an endless loop, a second copy of the first one. */
  static pageCount = ({ autoScroll, loop, itemCount }: MotionOptions): number =>
    autoScroll && loop && itemCount > 1 ? itemCount + 1 : itemCount;

  arm = (): void => {
    const { autoScroll, delayTime, isCovered } = this.stage.options();
    if (!autoScroll || isCovered) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.advance, delayTime);
  };

  advance = (): void => {
    clearTimeout(this.timer);
    const options = this.stage.options();
    const { autoScroll, childWidth, itemCount, onSnapToItem } = options;
    if (!autoScroll) return;
    this.selectedIndex += 1;
    // iOS reports the page by itself, when the movement has ended.
    if (!PlatformUtils.isIOS() && itemCount > 1 && this.selectedIndex < itemCount) {
      this.announced = this.selectedIndex;
      onSnapToItem?.(this.selectedIndex);
      this.stage.showDot(this.selectedIndex);
    }
    if (this.selectedIndex < CarouselMotion.pageCount(options)) this.page = this.selectedIndex;
    this.stage.scrollTo(childWidth * this.selectedIndex, true);
    this.arm();
  };

  dragStarted = (): void => clearTimeout(this.timer);

  scrolled = (offset: number): void => {
    // The jump from the copy to the first item is no movement for the shopper.
    if (offset === this.lastOffset) return;
    const options = this.stage.options();
    const isForward = this.lastOffset !== undefined && offset > this.lastOffset;
    this.lastOffset = offset;
    const position = offset / options.childWidth;
    const last = CarouselMotion.pageCount(options) - 1;
    const page = isForward ? Math.ceil(position - tolerance) : Math.floor(position + tolerance);
    this.selectedIndex = Math.min(Math.max(page, 0), last);

    clearTimeout(this.returnTimer);
    const isOnCopy = last === options.itemCount && position > last - tolerance;
    if (isOnCopy) this.returnTimer = setTimeout(this.returnToStart, copyDelay);
    if (options.loop || this.selectedIndex !== last) this.arm();
  };

  rested = (offset: number): void => {
    const { loop, childWidth, onSnapToItem } = this.stage.options();
    this.page = Math.round(offset / childWidth);
    if (loop) return;
    this.stage.showDot(this.page);
    if (this.page !== this.announced) onSnapToItem?.(this.page);
    this.announced = undefined;
  };

  /** Brings the dots in line, and starts a carousel again that stood still. */
  refresh = (): void => {
    this.stage.showDot(this.selectedIndex);
    this.arm();
  };

  stop = (): void => {
    clearTimeout(this.timer);
    clearTimeout(this.returnTimer);
  };

  private returnToStart = (): void => {
    this.page = 0;
    this.selectedIndex = 0;
    this.lastOffset = 0;
    this.stage.scrollTo(0, false);
    this.stage.showDot(0);
  };
}
