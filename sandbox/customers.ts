import type { Call } from './commerce';
import { newKey } from './newKey';
import { Refusal, unauthorized } from './refusal';
import type { SandboxState } from './state';

export interface Customer {
  /** The e-mail address in lower case. */
  readonly uid: string;
  readonly key: string;
  password: string;
  firstName: string;
  lastName: string;
  gender: string;
  birthDay?: number;
  birthMonth?: number;
}

type NewCustomer = Partial<Customer> & { readonly email: string; readonly password: string };

/** Who can sign in from the start: one with a full account and one with an empty account. */
export const shopper = { email: 'shopper@example.com', password: 'Shopper1' } as const;
export const newcomer = { email: 'newcomer@example.com', password: 'Shopper1' } as const;

export class CustomerBook {
  private readonly known = new Map<string, Customer>();

  add({ email, ...facts }: NewCustomer): Customer {
    const uid = email.toLowerCase();
    if (this.known.has(uid))
      throw new Refusal(400, 'DuplicateUidError', 'DuplicateUidError', { subject: uid });
    const added: Customer = {
      key: newKey(),
      firstName: '',
      lastName: '',
      gender: '',
      ...facts,
      uid,
    };
    this.known.set(uid, added);
    return added;
  }

  find(email: string): Customer | undefined {
    return this.known.get(email.toLowerCase());
  }

  get all(): Customer[] {
    return [...this.known.values()];
  }

  signIn(email = '', password = ''): Customer {
    const customer = this.find(email);
    if (!customer || customer.password !== password)
      throw new Refusal(400, 'InvalidGrantError', 'Bad credentials');
    return customer;
  }
}

export function customers(): CustomerBook {
  const book = new CustomerBook();
  book.add({
    ...shopper,
    firstName: 'Layla',
    lastName: 'Haddad',
    gender: 'FEMALE',
    birthDay: 7,
    birthMonth: 11,
  });
  book.add({ ...newcomer, firstName: 'Omar', lastName: 'Nasser', gender: 'MALE' });
  return book;
}

/** The signed-in customer of a call; guests are refused. */
export function customerOf({ user }: Call, state: SandboxState): Customer {
  const customer = state.part(customers).find(user);
  if (!customer) throw unauthorized();
  return customer;
}
