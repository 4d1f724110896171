import { decide, type Visit } from '../personalisation/decide';
import { type ExperimentSwitches, experimentBook, experimentNames } from '../personalisation/ExperimentBook';
import { viewHistory } from '../personalisation/viewHistory';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { findStorefront, languageOf, originOf } from '../storefront';

interface DecideEvent {
  readonly eventType: string;
  readonly requestId?: string;
  readonly path?: string;
  readonly customVariables?: readonly { readonly variable: string; readonly value: string }[];
  readonly products?: readonly { readonly productId: string }[];
  readonly cartLines?: readonly { readonly pid: string }[];
  readonly purchaseLines?: readonly { readonly pid: string }[];
}
interface DecideRequest {
  readonly channel?: string;
  readonly deviceId?: string;
  readonly events?: readonly DecideEvent[];
}

const ofType = (events: readonly DecideEvent[], type: string) =>
  events.find(({ eventType }) => eventType === `monetate:${type}`);

const viewedIn = (events: readonly DecideEvent[]): string[] =>
  (ofType(events, 'context:ProductDetailView')?.products ?? []).map(({ productId }) => productId);

function visitOf(page: string, events: readonly DecideEvent[], viewed: readonly string[]): Visit {
  const variables = ofType(events, 'context:CustomVariables')?.customVariables ?? [];
  const lines = events.flatMap(({ cartLines, purchaseLines }) => cartLines ?? purchaseLines ?? []);
  return {
    page,
    rails: variables
      .filter(({ variable }) => variable.startsWith('recommendation'))
      .map(({ value }) => value),
    department: variables.find(({ variable }) => variable === 'department')?.value,
    codes: [...viewedIn(events), ...lines.map(({ pid }) => pid)],
    viewed,
  };
}

/** The experience service: rails and experiments everywhere but in India. */
export const open: Service = (app, state) => {
  app.post<{ Body?: DecideRequest }>('/personalisation/api/engine/v1/decide/torvane', async (request) => {
    const { channel = '', deviceId, events } = request.body ?? {};
    const concept = /^a-torvane\/\w\/.+\.(\w+)\.example$/.exec(channel)?.[1];
    if (!concept || !deviceId || !Array.isArray(events))
      throw invalid('channel', 'A request names its channel, its device and its events');
    const requestId = ofType(events, 'decision:DecisionRequest')?.requestId;
    // A request without a question is a report, which needs no answer.
    if (!requestId)
      return { meta: { code: 200 }, data: { responses: [{ requestId: crypto.randomUUID(), actions: [] }] } };

    const history = state.part(viewHistory);
    const phone = `${concept} ${deviceId}`;
    history.add(phone, viewedIn(events));
    const path = ofType(events, 'context:PageView')?.path ?? '';
    const [, country, language, page] = /^(\w\w)\/(en|ar)\/(.*)_\1_\2_(?:ios|android)$/.exec(path) ?? [];
    const actions = page
      ? decide(state.part(experimentBook), visitOf(page, events, history.of(phone)), {
          storefront: findStorefront(country, concept),
          language: languageOf(language),
          origin: originOf(request),
        })
      : [];
    return { meta: { code: 200 }, data: { responses: [{ requestId, actions }] } };
  });

  const groups = () =>
    Object.fromEntries(
      experimentNames.map((name) => [name, state.part(experimentBook).settingOf(name).group]),
    );
  app.get('/sandbox/control/experiments', async () => groups());
  app.patch<{ Body?: ExperimentSwitches }>('/sandbox/control/experiments', async ({ body }) => {
    state.part(experimentBook).switch(body ?? {});
    return groups();
  });
};
