import '#/app/registerApp';
