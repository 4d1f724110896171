import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { LoadedWebPage } from '#/components/organisms/LoadedWebPage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GA } from '#/events/GA';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { useModel } from '#/features/modelSelector';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import { LinkTests } from '#/links/LinkTests';
import { mayPageLoad } from '#/links/mayPageLoad';
import { NavigationUtils } from '#/links/NavigationUtils';
import { pageMessage } from '#/links/pageMessage';
import { pageScript } from '#/links/pageScript';
import { ShopAddress } from '#/links/ShopAddress';
import { webPageAddress } from '#/links/webPageAddress';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { StackNames } from '#/navigation/StackNames';
import { PdfPage } from '#/platform/views/PdfPage';
import type { WebPageHandle } from '#/platform/views/WebPageProps';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { withoutQuery } from '#/utils/withoutQuery';
import { AppStoreUtils } from '../blocking/AppStoreUtils';

export interface CommonWebViewParams {
  /** A menu entry, or a record like one. */
  readonly data: Partial<Pick<NavigationNode, 'navigationData' | 'title' | 'nodeId'>>;
  /** The address to open instead of the entry's own. */
  readonly navigationUrl?: string;
  /** The tab whose search the page's listing links use. */
  readonly stackName?: string;
}

const isPdf = (address: string): boolean =>
  PlatformUtils.isAndroid() && /\.pdf$/i.test(withoutQuery(address));

/** A page of the storefront's web site, or any other, inside the app. */
export function CommonWebViewScreen({ navigation, route }: ScreenProps<CommonWebViewParams>) {
  const { data = {}, navigationUrl, stackName = StackNames.search } = route.params;
  const { navigationData = '', title = '', nodeId } = data;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useRef<WebPageHandle>(null);
  const canGoBack = useRef(false);

  const start = webPageAddress(navigationUrl || navigationData);
  const isGiftGuide = nodeId === 'giftguide' || navigationData.includes('/gifts');
  const pageTitle = isGiftGuide ? '' : title;

  // A foreign page must not pass for the brand's: its host stands in the place of title and logo.
  const [visited, setVisited] = useState({ start, url: start });
  const shown = visited.start === start ? visited.url : start;
  const host = ShopAddress.foreignHost(shown);

  const profile = useModel(UserSelector.getUserProfile);
  const script = useMemo(() => pageScript(profile), [profile]);
  /** What a foreign page is handed does not even hold who the shopper is. */
  const scriptFor = (url: string) => (ShopAddress.isOwn(url) ? script : pageScript(undefined));
  const toldScript = useRef(script);
  useEffect(() => {
    if (toldScript.current === script) return;
    toldScript.current = script;
    if (profile?.customerId) page.current?.reload(); // the page learns who has signed in
  }, [profile, script]);

  // What the site has shown to one customer is not for the next.
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const username = useSelector(UserSelector.getToken)?.username;
  const firstCustomer = useRef<string>(undefined);
  if (isSignedIn) firstCustomer.current ??= username;
  const successor = isSignedIn && username !== firstCustomer.current ? username : '';

  // After a cold start the profile is awaited. Then the site may ask by itself, also where it did not come.
  const hasFailed = !!useSelector(UserSelector.getUserProfileError);
  const isProfileLost = isSignedIn && hasFailed;
  const isCustomer = !!profile?.customerId || isProfileLost;
  const wantsSignIn = useRef(false);
  useEffect(() => {
    if (isProfileLost && wantsSignIn.current) page.current?.reload();
  }, [isProfileLost]);
  /** The site has led on to one of the app's screens before its page came. */
  const isPassedThrough = useRef(false);
  // Who comes back from there, or closes the sign-in that a page wanted before it came, would find it white.
  useOnFocus(() => {
    const isOver = isPassedThrough.current || (wantsSignIn.current && !isCustomer);
    if (isOver && page.current?.isEmpty()) navigation.goBack();
  });

  useEffect(() => {
    if (title) dispatch(AnalyticsActions.trackScreenName({ ga: GA.static + title }));
  }, [dispatch, title]);

  const askToLeave = (url: string) => {
    const target = NavigationUtils.isTalkToUsUrl(url) ? ConfigHelper.getCustomerCarePhoneNumber() : url;
    AlertHelper.showAlert(
      '',
      t('myAccount:thisLinkWillOpenInAnExternalAppContinue'),
      { text: t('ok'), onPress: () => NavigationUtils.openExternalUrl(target) },
      { text: t('cancel') },
    );
  };

  const failed = useRef<string>(undefined);
  const tellFailure = () => {
    if (failed.current === start) AlertHelper.inform('', t('genericError'), navigation.goBack);
  };
  // A phone may end and reload a covered page. Its way back would close the screens in front of it as well.
  useOnFocus(tellFailure);
  const showError = () => {
    if (start.startsWith('tel:')) return;
    failed.current = start;
    if (navigation.isFocused()) tellFailure();
  };

  return (
    <>
      <StatusBarView />
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
        <NavToolbar
          displayBackArrow
          title={host ?? pageTitle}
          titleType={host ? 'small' : undefined}
          logo={host === undefined && !pageTitle}
          onBackPress={() => (canGoBack.current ? page.current?.goBack() : navigation.goBack())}
        />
        {isPdf(start) ? (
          <PdfPage uri={start} onError={showError} />
        ) : (
          <LoadedWebPage
            key={`${start} ${successor}`}
            ref={page}
            source={{ uri: start }}
            earlyScript={scriptFor(shown)}
            onNavigation={(state) => {
              canGoBack.current = state.canGoBack;
              setVisited({ start, url: state.url });
              page.current?.inject(scriptFor(state.url));
            }}
            canLoad={(url) => {
              const mayLoad = mayPageLoad({
                url,
                start,
                navigationUrl,
                isCustomer,
                stackName,
                navigation,
                askToLeave,
                openStore: AppStoreUtils.openLinkURL,
              });
              const isSignIn = LinkTests.isLoginUrl(url);
              wantsSignIn.current = !mayLoad && isSignIn;
              // After its sign-in, the loyalty programme opens from here.
              isPassedThrough.current =
                !mayLoad && !isSignIn && !LinkTests.isLoyaltyUrl(url) && !!page.current?.isEmpty();
              return mayLoad;
            }}
            isSignIn={ShopAddress.isSignIn}
            onMessage={(text, sender) => {
              const event = pageMessage(text, sender);
              if (event) dispatch(AnalyticsActions.trackEvent(event));
            }}
            onError={showError}
            style={styles.web}
          />
        )}
      </SafeAreaView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  // Android draws a web view that is quite opaque on top of a closing screen.
  web: { opacity: 0.99 },
});
