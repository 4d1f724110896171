import type { Service } from '../service';

/** A real pass is signed by its issuer: this one only serves the browser's played wallet. */
export const open: Service = (app) => {
  app.get<{ Params: { file: string } }>('/passes/:file', async ({ params }, reply) =>
    reply.type('application/vnd.apple.pkpass').send(params.file),
  );
};
