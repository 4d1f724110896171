import { Camera } from './Camera';
import { metresBetween, regionAround, regionAt } from './geometry';
import { landWithin } from './landWithin';

const dubai = { latitude: 25.2048, longitude: 55.2708 };
const abuDhabi = { latitude: 24.4539, longitude: 54.3773 };
const delhi = { latitude: 28.6139, longitude: 77.209 };
const pane = { width: 390, height: 500 };

test('distances follow the earth', () => {
  expect(metresBetween(dubai, dubai)).toBe(0);
  expect(metresBetween(dubai, abuDhabi) / 1000).toBeCloseTo(123, 0);
});

test.each([[[dubai]], [[dubai, abuDhabi]], [[dubai, abuDhabi, delhi]]])(
  'a fitted map shows every marker whole (%#)',
  (positions) => {
    const camera = new Camera(regionAround(positions), pane);
    for (const { x, y } of positions.map(camera.place)) {
      expect(Math.abs(x)).toBeLessThan(pane.width / 2 - 12);
      expect(Math.abs(y)).toBeLessThan(pane.height / 2 - 31);
    }
  },
);

test('a place stays under the finger that drags it', () => {
  const moved = new Camera(new Camera(regionAt(dubai, 0.04), pane).dragged(80, -50), pane);
  expect(moved.place(dubai).x).toBeCloseTo(80, 0);
  expect(moved.place(dubai).y).toBeCloseTo(-50, 0);
});

test.each([
  ['Riyadh', 46.7, 24.7, 1],
  ['Delhi', 77.2, 28.6, 1],
  ['Cairo', 31.2, 30, 1],
  ['the Gulf', 53, 26, 0],
  ['the Arabian Sea', 65, 15, 0],
])('%s is as much land as it should be', (_, east, north, share) => {
  const area = landWithin([east, north], [east + 0.1, north + 0.1])
    .flatMap((ring) =>
      ring.map(([x, y], at) => (x - (ring.at(at - 1)?.[0] ?? x)) * (y + (ring.at(at - 1)?.[1] ?? y))),
    )
    .reduce((sum, strip) => sum + strip / 2, 0);
  expect(Math.abs(area) / 0.01).toBeCloseTo(share);
});
