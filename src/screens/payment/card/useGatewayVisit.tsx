import { type ReactNode, useState } from 'react';
import { GatewayResults } from '#/features/payment/gateway/GatewayResults';
import type { XmlRecord } from '#/features/payment/gateway/readXml';
import { I18nService } from '#/i18n/I18nService';
import { GatewayPage } from '#/platform/views/GatewayPage';
import { withDeadline } from '#/utils/withDeadline';
import { unseenPage } from '../gateway/unseenPage';

const longestVisit = 90_000;

/** Takes a card to its gateway, in a page that nobody needs to see. Each visit has a page of its own. */
export function useGatewayVisit() {
  const [page, setPage] = useState<ReactNode>();

  async function visit(html: string, acceptUrl: string): Promise<XmlRecord> {
    const answer = new Promise<string>((resolve, reject) =>
      setPage(
        <GatewayPage
          source={{ html }}
          style={unseenPage}
          isResult={(url) => GatewayResults.isCardResult(url, [acceptUrl])}
          onResult={resolve}
          onError={reject}
          onGone={reject}
        />,
      ),
    );
    const markup = await withDeadline(answer, longestVisit).catch(() => '');
    // The page holds the card's number.
    setPage(undefined);
    const result = GatewayResults.read(markup);
    // An error page is no result.
    if (!result.id && !result.cart && !result.errors && !result.cartValidationResponse)
      throw new Error(I18nService.t('common:addCardFailed'));
    return GatewayResults.validateAddCardResponse(result);
  }

  return { page, visit };
}
