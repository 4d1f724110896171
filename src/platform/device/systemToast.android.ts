import { ToastAndroid } from 'react-native';

export const showSystemToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.SHORT);
