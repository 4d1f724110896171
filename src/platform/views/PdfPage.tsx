import { WebPage } from './WebPage';

export interface PdfPageProps {
  readonly uri: string;
  readonly onError: () => void;
}

/** Web pages of iPhones and browsers show documents by themselves. */
export const PdfPage = ({ uri, onError }: PdfPageProps) => <WebPage source={{ uri }} onError={onError} />;
