import { ConfigHelper } from '#/config/ConfigHelper';
import { EventConstants } from '#/events/EventConstants';
import { tracker } from './tracker';

let headers: Record<string, string>;

const post = (eventType: string, eventName: string, payload: object) =>
  fetch(`${ConfigHelper.getServiceAddress('searchInsights')}/1/events`, {
    method: 'POST',
    headers,
    body: JSON.stringify({
      events: [{ eventType, eventName, index: ConfigHelper.getAlgoliaConfig().productIndex, ...payload }],
    }),
  });

/** Tells the hosted search which of its results were tapped and which went into a basket. */
export const AlgoliaAnalyticsService = tracker({
  setUp() {
    const { apiKey, appId } = ConfigHelper.getAlgoliaConfig();
    headers = {
      'Content-Type': 'application/json',
      'x-algolia-api-key': apiKey,
      'x-algolia-application-id': appId,
    };
  },
  listens: (isReady) => isReady,
  events: {
    TrackAlgoliaClickEvent: (click) =>
      click.queryID &&
      click.userToken &&
      click.objectIDs &&
      click.positions &&
      post('click', EventConstants.ProductClick, click),
    TrackConversionEvent: (conversion) =>
      conversion.userToken &&
      conversion.objectIDs &&
      // The service refuses an empty query id.
      post('conversion', EventConstants.ProductConversion, {
        ...conversion,
        queryID: conversion.queryID || undefined,
      }),
  },
});
