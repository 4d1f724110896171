export { createStackNavigator as createCardStack } from '@react-navigation/stack';
