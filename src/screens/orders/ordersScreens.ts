import type { AreaScreens } from '../AreaScreens';
import { WriteToUsScreen } from './contact/WriteToUsScreen';
import { OrderDetailsScreen } from './details/OrderDetailsScreen';
import { OrderHistoryScreen } from './history/OrderHistoryScreen';
import { AddNewReviewScreen } from './reviews/AddNewReviewScreen';
import { MyReviewsScreen } from './reviews/MyReviewsScreen';

export const ordersScreens = {
  AddNewReviewScreen: () => AddNewReviewScreen,
  MyReviewsScreen: () => MyReviewsScreen,
  OrderDetailsScreen: () => OrderDetailsScreen,
  OrderHistoryScreen: () => OrderHistoryScreen,
  WriteToUsScreen: () => WriteToUsScreen,
} satisfies AreaScreens;
