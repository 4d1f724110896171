import 'expo'; // first of all: it knows how to load what is split off the bundle
import '#/platform/phoneFetch';
import '#/app/registerApp';
