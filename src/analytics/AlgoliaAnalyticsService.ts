import { ConfigHelper } from '#/config/ConfigHelper';
import { EventConstants } from '#/events/EventConstants';
import { tracker } from './tracker';

/** The country may change while the app runs, and its application with it. */
function post(eventType: string, eventName: string, payload: object) {
  const { apiKey, appId, productIndex: index } = ConfigHelper.getAlgoliaConfig();
  return fetch(`${ConfigHelper.getServiceAddress('searchInsights')}/1/events`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-algolia-api-key': apiKey,
      'x-algolia-application-id': appId,
    },
    body: JSON.stringify({ events: [{ eventType, eventName, index, ...payload }] }),
  });
}

/** Tells the hosted search which of its results were tapped and which went into a basket. */
export const AlgoliaAnalyticsService = tracker({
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
