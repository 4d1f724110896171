import { ashore } from './ashore';
import { type Text, textOf } from './countries';
import type { Area, Region } from './places';
import { quartersOf } from './quarters';

/** A corner shop that keeps parcels for the pickup partner. */
export interface Station {
  readonly id: string;
  readonly number: number;
  readonly name: Text;
  readonly address: Text;
  readonly hours: Text;
  readonly region: Region;
  readonly area: Area;
  readonly position: { readonly latitude: number; readonly longitude: number };
}

const kinds = [
  {
    name: textOf('Palm Grocery|بقالة النخلة'),
    hours: textOf('Sat-Thu: 10:00-22:00/Fri(2PM-10PM)|السبت-الخميس: 10:00-22:00/الجمعة(2م-10م)'),
    shift: 0.006,
  },
  {
    name: textOf('Pearl Pharmacy|صيدلية اللؤلؤة'),
    hours: textOf('Daily: 08:00-23:00|يوميًا: 08:00-23:00'),
    shift: -0.005,
  },
];

/** Two in every area. */
export const stationsOf = (country: string): Station[] =>
  quartersOf(country).flatMap(({ region, area }, place) =>
    kinds.map(({ name, hours, shift }, kind) => {
      const number = 5001 + place * kinds.length + kind;
      const street = (number % 37) + 2;
      return {
        id: `${country.toUpperCase()}${number}`,
        number,
        name,
        address: {
          en: `Street ${street}, ${area.name.en}, ${region.name.en}`,
          ar: `شارع ${street}، ${area.name.ar}، ${region.name.ar}`,
        },
        hours,
        region,
        area,
        position: ashore(area, shift),
      };
    }),
  );
