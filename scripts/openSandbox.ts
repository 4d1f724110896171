import { outbox } from '../sandbox/outbox';
import { createSandbox, type SandboxOptions } from '../sandbox/server';

const { PORT = '8080', SANDBOX_HOST } = process.env;
export const port = Number(PORT);

/** Opens the sandbox where the shell's variables want it, and tells the address. */
export async function openSandbox(options: SandboxOptions): Promise<string> {
  outbox.on('message', console.log);
  try {
    const address = await createSandbox(options).listen({ port, host: SANDBOX_HOST || '127.0.0.1' });
    return address.replace('[::]', '127.0.0.1');
  } catch (error) {
    const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    console.error(taken ? `Port ${port} is taken: name another one in PORT` : error);
    process.exit(1);
  }
}
