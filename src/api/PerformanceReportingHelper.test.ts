import { ApiClientError } from '#/http/ApiClientError';
import { LocalStorage } from '#/storage/LocalStorage';
import { PerformanceReportingHelper } from './PerformanceReportingHelper';
import { TraceIDUtils } from './TraceIDUtils';

test('the trace id is read from storage once, and a saved one wins', async () => {
  const read = jest.spyOn(LocalStorage, 'get');
  await TraceIDUtils.getTraceId();
  await TraceIDUtils.getTraceId();
  expect(read).toHaveBeenCalledTimes(1);
  await TraceIDUtils.saveTraceId('t1');
  await TraceIDUtils.saveTraceId('');
  expect(await TraceIDUtils.getTraceId()).toBe('t1');
});

test('a failed add to the basket is reported in the wire format of the timing service', async () => {
  const error = new ApiClientError('Sold out', { statusCode: 400, errorType: 'CartError' });
  const report = await PerformanceReportingHelper.getCartAPIErrorModel(error, 'addToCart');
  expect(Object.keys(report).join()).toBe(
    'exceptionType,reportingType,message,errorType,reason,errorString,source,httpCode,' +
      'tvg_oattr_ver,tvg_oattr_code,tvg_oattr_type,traceId,conceptName,userLanguage,userTerritory',
  );
  expect(report).toMatchObject({
    message: 'Sold out',
    errorType: '',
    errorString: '{"details":{"statusCode":400,"errorType":"CartError"}}',
    httpCode: 400,
  });
  expect(await PerformanceReportingHelper.getCartAPIErrorModel(new Error('x'), 'y')).toMatchObject({
    httpCode: '',
  });
});
