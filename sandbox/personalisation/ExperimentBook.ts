import { invalid } from '../refusal';
import { type ExperimentName, experiments } from './experiments';

/** "hidden" is the variant with `visible` false; with "off" the experiment does not run at all. */
const groups = ['variant', 'hidden', 'control', 'off'] as const;

export interface Setting {
  readonly group: (typeof groups)[number];
  readonly threshold?: number;
  /** Laid over the experiment's own settings, or over the numbers of the social proof. */
  readonly settings?: object;
}

/** `all` comes first, so `{ all: 'off', newPLP: 'variant' }` leaves one running. */
export type ExperimentSwitches = { readonly all?: Setting['group'] } & {
  readonly [Name in ExperimentName]?: Setting['group'] | Partial<Setting>;
};

export const experimentNames = Object.keys(experiments) as ExperimentName[];

/** The group that every shopper is in, for each experiment. */
export class ExperimentBook {
  private readonly switched = new Map<ExperimentName, Setting>();

  settingOf(name: ExperimentName): Setting {
    return this.switched.get(name) ?? { group: experiments[name].runs ? 'variant' : 'off' };
  }

  switch({ all, ...named }: ExperimentSwitches): void {
    if (all) for (const name of experimentNames) this.set(name, { group: all });
    for (const [name, choice] of Object.entries(named))
      this.set(
        name as ExperimentName,
        typeof choice === 'string' ? { group: choice } : { group: 'variant', ...choice },
      );
  }

  private set(name: ExperimentName, setting: Setting): void {
    if (!experimentNames.includes(name)) throw invalid(name, `There is no experiment ${name}`);
    if (!groups.includes(setting.group)) throw invalid(name, `A group is one of ${groups.join(', ')}`);
    const { place } = experiments[name];
    if (place && setting.group !== 'off')
      for (const rival of experimentNames)
        if (experiments[rival].place === place) this.switched.set(rival, { group: 'off' });
    this.switched.set(name, setting);
  }
}

export const experimentBook = () => new ExperimentBook();
