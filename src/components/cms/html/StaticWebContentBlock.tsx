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

/** A page of the web site between the slots. Its links are the app's to follow. */
export function StaticWebContentBlock({ url, index, onPressLink }: Props) {
  const canLoad = (address: string) => {
    if (!onPressLink || comparable(address) === comparable(url)) return true;
    onPressLink(address);
    return false;
  };
  return (
    <>
      <GrowingWebPage source={{ uri: url }} canLoad={canLoad} />
      <CMSDivider index={index} />
    </>
  );
}
