/**
 * Two event names, for API errors and response times.
 */
export const FirebaseEventConstants = {
  APIErrorsRN: 'api_errors_rn',
  APIResponseTimeRN: 'api_response_time_rn',
} as const;
