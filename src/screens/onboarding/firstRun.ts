import { RouteNames } from '#/navigation/RouteNames';
import type { PlainRoute } from '#/navigation/ScreenParams';

export interface FirstRunFacts {
  readonly isIOS: boolean;
  /** Storefronts with a theme ask for a department, the others present themselves. */
  readonly hasTheme: boolean;
  /** The department that the theme opens without asking. */
  readonly fixedDepartment: string | undefined;
  readonly hasChosenCountry: boolean;
  readonly hasAnsweredPushPrompt: boolean;
  readonly hasSeenWalkthrough: boolean;
  readonly hasSeenNewFeatures: boolean;
  /** The app has been opened on this phone before. */
  readonly isUpdated: boolean;
  readonly hasDepartment: boolean;
  readonly isDepartmentExpired: boolean;
}

export interface FirstRunStep {
  readonly route: PlainRoute;
  /** Becomes the shopper's department before the step opens. */
  readonly department?: string;
}

const { app, onBoarding, notifyMe, uspWalkThrough, featureOnBoarding, deptSelectionOnBoarding } = RouteNames;

const afterPushPrompt = ({ hasTheme, fixedDepartment }: FirstRunFacts): FirstRunStep => {
  if (!hasTheme) return { route: uspWalkThrough };
  return fixedDepartment === undefined
    ? { route: deptSelectionOnBoarding }
    : { route: app, department: fixedDepartment };
};

function atLaunch(facts: FirstRunFacts): FirstRunStep {
  const { isIOS, hasTheme, fixedDepartment } = facts;
  if (!facts.hasChosenCountry) return { route: onBoarding };
  if (isIOS && !facts.hasAnsweredPushPrompt) return { route: notifyMe };
  if (!hasTheme && !facts.hasSeenWalkthrough) return { route: uspWalkThrough };
  if (!hasTheme && !isIOS && facts.isUpdated && !facts.hasSeenNewFeatures)
    return { route: featureOnBoarding };
  if (hasTheme && fixedDepartment !== undefined) return { route: app, department: fixedDepartment };
  if (hasTheme && !facts.hasDepartment) return { route: deptSelectionOnBoarding };
  if (facts.isDepartmentExpired) return { route: deptSelectionOnBoarding, department: '' };
  return { route: app };
}

/** Which screen comes next on the way into the shop. */
export const firstRun = {
  atLaunch,
  afterCountry: (facts: FirstRunFacts): FirstRunStep =>
    facts.isIOS ? { route: notifyMe } : afterPushPrompt(facts),
  afterPushPrompt,
  afterWalkthrough: ({ isIOS }: FirstRunFacts): FirstRunStep => ({ route: isIOS ? app : featureOnBoarding }),
};
