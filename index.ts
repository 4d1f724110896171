import 'expo'; // first of all: it knows how to load what is split off the bundle
import './src/platform/device/phoneFetch';
import './src/platform/look/lastLine';
import '#/app/registerApp';
