import { ApiClientError } from './ApiClientError';
import { isBackendsNo } from './isBackendsNo';
import { saysNothingWasDone } from './saysNothingWasDone';

const record = (type: string) => ({ errors: [{ type }] });

test.each<[string, number | undefined, unknown, [boolean, boolean]]>([
  ['the backend refuses', 400, record('CartError'), [true, true]],
  ['it forbids', 403, record('ForbiddenError'), [true, true]],
  ['it breaks down over the call', 400, record('ModelSavingError'), [false, true]],
  ['it is down', 503, record('NullPointerError'), [false, false]],
  ['a firewall forbids', 403, { message: 'Forbidden' }, [true, false]],
  ['a firewall shows its page', 403, '<html>', [true, false]],
  ['a proxy refuses', 400, '', [true, false]],
  ['a proxy has given up waiting', 408, 'Request Timeout', [false, false]],
  ['a gateway is busy', 429, record('TooManyRequests'), [true, false]],
  ['nothing is answered', undefined, undefined, [false, false]],
])('when %s: whether surely nothing was done, and whether that is the backend’s no', (...given) => {
  const [, statusCode, original, verdicts] = given;
  const error = new ApiClientError('', { statusCode, original });
  expect([saysNothingWasDone(error), isBackendsNo(error)]).toEqual(verdicts);
});
