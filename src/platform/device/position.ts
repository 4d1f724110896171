import * as Location from 'expo-location';

export interface Position {
  readonly latitude: number;
  readonly longitude: number;
}

const isGranted = ({ status }: Location.PermissionResponse) => status === 'granted';

/** Where the phone is, while the app is in use. */
export const position = {
  isAllowed: async (): Promise<boolean> => isGranted(await Location.getForegroundPermissionsAsync()),
  askFor: async (): Promise<boolean> => isGranted(await Location.requestForegroundPermissionsAsync()),
  /** May never answer. One that is at most `maxAge` milliseconds old will do. */
  async read(isExact: boolean, maxAge: number): Promise<Position> {
    const accuracy = isExact ? Location.Accuracy.High : Location.Accuracy.Balanced;
    const { coords } =
      (await Location.getLastKnownPositionAsync({ maxAge })) ??
      (await Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }));
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};
