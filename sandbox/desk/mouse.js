// @ts-check
// At a desk, a drag of the mouse is a finger's: it pulls the row under it, and no click follows.
(() => {
  if (!document.documentElement.classList.contains('desk')) return;

  /** A click may tremble by so much. */
  const slop = 9;
  /** @type {PointerEvent | undefined} */
  let press;
  let isDrag = false;

  /** Fields keep the mouse to themselves, and so does what stands beside the phone. @param {Event} event */
  const isOurs = ({ target }) =>
    target instanceof Element && document.body.contains(target) && !target.closest('input, textarea');

  addEventListener('pointerdown', (down) => {
    isDrag = false;
    press = down.pointerType === 'mouse' && down.button === 0 && isOurs(down) ? down : undefined;
  });
  addEventListener('pointermove', (move) => {
    if (!press || move.buttons !== 1) return;
    const aside = Math.abs(move.clientX - press.clientX);
    const along = Math.abs(move.clientY - press.clientY);
    if (Math.hypot(aside, along) <= slop) return;
    isDrag = true;
    const row = rowAround(press.target);
    if (row && aside > along) pull(row, press, move);
    press = undefined;
  });
  // A drag's click comes at once, if at all.
  addEventListener('pointerup', () => setTimeout(() => (isDrag = false)));
  addEventListener(
    'click',
    (click) => {
      if (!isDrag) return;
      click.preventDefault();
      click.stopImmediatePropagation();
    },
    true,
  );
  // The browser would carry a picture or a link away.
  addEventListener('dragstart', (event) => isOurs(event) && event.preventDefault());

  /** @param {any} element @returns {HTMLElement | null} */
  const rowAround = (element) =>
    !element ||
    (element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX))
      ? element
      : rowAround(element.parentElement);

  /** @param {HTMLElement} row @param {PointerEvent} down @param {PointerEvent} first */
  function pull(row, down, first) {
    const start = row.scrollLeft;
    const { scrollSnapType } = row.style;
    // `mirror.web.ts` turns most rows in Arabic.
    const way = row.closest('[style*="scaleX(-1)"]') ? 1 : -1;
    let trail = [down, first];

    /** Rows that move by themselves wait until a finger lifts. Buttons know the mouse already, and hear nothing. */
    const tell = (/** @type {string} */ type, /** @type {PointerEvent[]} */ ...touches) => {
      document.body.addEventListener(type, (event) => event.stopPropagation(), { once: true });
      row.dispatchEvent(Object.assign(new Event(type, { bubbles: true }), { touches }));
    };

    row.setPointerCapture(down.pointerId);
    row.style.scrollSnapType = 'none';
    tell('touchstart', down);
    row.onpointermove = (move) => {
      row.scrollLeft = start + way * (move.clientX - down.clientX);
      trail = [...trail, move].slice(-5);
      tell('touchmove', move);
    };
    row.onlostpointercapture = (up) => {
      row.onpointermove = row.onlostpointercapture = null;
      const [from] = trail;
      // Safari knows no place any more as the mouse lets go.
      const { clientX } = trail[trail.length - 1];
      const speed = (way * (clientX - from.clientX)) / (up.timeStamp - from.timeStamp);
      const glide = Math.min(Math.abs(speed) * 400, row.clientWidth / 2) * Math.sign(speed);
      // Where it will snap shows only when it jumps there, which nobody sees.
      const here = row.scrollLeft;
      row.style.scrollSnapType = scrollSnapType;
      row.scrollLeft = here + glide;
      const rest = row.scrollLeft;
      row.style.scrollSnapType = 'none';
      row.scrollLeft = here;
      // React Native has a scrollTo of its own.
      row.scroll({ left: rest, behavior: 'smooth' });
      row.style.scrollSnapType = scrollSnapType;
      // By then the pull's own movements are reported. A row that rests already reports no other.
      requestAnimationFrame(() => {
        tell('touchend');
        if (row.scrollLeft === rest) row.dispatchEvent(new Event('scrollend'));
      });
    };
  }
})();
