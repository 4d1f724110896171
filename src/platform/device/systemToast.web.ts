const shownFor = 2000;

const style = `
  position: fixed; bottom: 80px; left: 50%; transform: translateX(-50%); z-index: 10000; pointer-events: none;
  box-sizing: border-box; width: max-content; max-width: 85%; padding: 12px 24px; border-radius: 24px;
  background: #323232; color: white; font: 14px/20px Lato-Regular, NotoKufiArabic-Regular, sans-serif`;

const place = document.createElement('div');
place.setAttribute('role', 'status');
document.body.append(place);

/** Browsers have no toast of their own: this one looks like Android's. */
export function showSystemToast(text: string): void {
  const toast = document.createElement('div');
  toast.style.cssText = style;
  toast.dir = 'auto';
  toast.textContent = text;
  // Screen readers tell only what comes into a place that they know.
  setTimeout(() => place.replaceChildren(toast), 100);
  setTimeout(() => toast.remove(), shownFor);
}
