/*
 * Tells the shopper that the app could not get its configuration, and offers a retry.
 */
import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { NoticePage } from './NoticePage';

/** In both languages: without its configuration the app may not know the shopper's. */
const appConfigErrorMessage =
  'Sorry, something’s not right. We cannot access our server at the moment. Please change your network connection and restart the app, or try to use our site to continue shopping. \n\n عذرًا، هناك خطأ ما. لا يمكننا الوصول إلى خوادمنا في الوقت الحالي. يرجى تغيير اتصال الشبكة وإعادة تشغيل التطبيق، أو محاولة استخدام موقعنا لمتابعة التسوق';

/**
 * A retry goes back to the splash route instead of repeating a request here. It uses the
 * navigation service, since a plain function cannot call hooks.
 */
const startAnew = () => NavigationService.navigationToScreen(RouteNames.splash);

export const AppConfigErrorScreen = () => <NoticePage text={appConfigErrorMessage} onRetry={startAnew} />;
