import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfPageProps } from './PdfPage';

export const PdfPage = ({ uri, onError }: PdfPageProps) => (
  <Pdf source={{ uri }} trustAllCerts={false} onError={onError} style={styles.fill} />
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
