import { useRef } from 'react';
import { isPage } from '#/platform/views/isPage';
import { StringUtils } from '#/utils/StringUtils';
import { CMSDivider } from '../../molecules/CMSDivider';
import { GrowingWebPage } from '../../organisms/GrowingWebPage';

interface Props {
  url: string;
  /** Of the slot on its page. */
  index: number;
  onPressLink?: (url: string) => void;
}

const comparable = StringUtils.stripUATCredentialsFromURLIfPresent;

function OwnPage({ url, onPressLink }: Omit<Props, 'index'>) {
  const isLoaded = useRef(false);
  /** Where the web site itself has led the block. A phone may end the page and load it anew. */
  const visited = useRef(new Set([comparable(url)]));
  const canLoad = (address: string) => {
    const page = comparable(address);
    if (!isLoaded.current && isPage(address)) visited.current.add(page);
    if (!onPressLink || visited.current.has(page)) return true;
    onPressLink(address);
    return false;
  };
  return (
    <GrowingWebPage
      source={{ uri: url }}
      canLoad={canLoad}
      onLoadEnd={() => {
        isLoaded.current = true;
      }}
    />
  );
}

/** A page of the web site between the slots. Its links are the app's to follow. */
export const StaticWebContentBlock = ({ url, index, onPressLink }: Props) => (
  <>
    <OwnPage key={url} url={url} onPressLink={onPressLink} />
    <CMSDivider index={index} />
  </>
);
