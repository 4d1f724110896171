/*
 * Answers a delivery request by fetching the brand's terms and dispatching them, or a failure
 * whose message falls back to a general text when the error has none.
 */
import { siteCall } from '#/api/commerceCall';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { latest, request, watcher } from '../workflow';
import { ConceptActions as A } from './ConceptActions';
import { ConceptRepository } from './ConceptRepository';

async function fetchCharges() {
  // Upper case comes first, so the comparison below holds however the configuration spells the
  // name.
  const brand = ConfigHelper.getConceptName().toUpperCase();
  // Elphin ships by its sister brand's terms.
  const concept = brand === 'ELPHIN' ? 'NIMBRA' : brand;
  const accessToken = await HybrisAuthenticationService.getAccessToken();
  // `concept` fills the placeholder of that name in the endpoint's path, while the token goes with
  // the parameters.
  return ConceptRepository.getDeliveryAndReturn(await siteCall({ accessToken }, { concept }));
}

export const watchConcept = watcher(
  latest(
    A.getDeliveryAndReturn,
    request(
      fetchCharges,
      (charges) => [A.getDeliveryAndReturnSuccess(charges)],
      ({ message }) => [A.getDeliveryAndReturnFailure(message || I18nService.t('common:genericError'))],
    ),
  ),
);
