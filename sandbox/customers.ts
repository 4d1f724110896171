import { Refusal } from './refusal';

export interface Customer {
  /** The e-mail address in lower case. */
  readonly uid: string;
  password: string;
  firstName: string;
  lastName: string;
}

/** Who can sign in from the start. */
export const shopper = { email: 'shopper@example.com', password: 'Shopper1' } as const;

export class CustomerBook {
  private readonly known = new Map<string, Customer>();

  add(customer: Omit<Customer, 'uid'> & { email: string }): Customer {
    const { email, ...facts } = customer;
    const uid = email.toLowerCase();
    if (this.known.has(uid))
      throw new Refusal(400, 'DuplicateUidError', 'DuplicateUidError', { subject: uid });
    const added = { ...facts, uid };
    this.known.set(uid, added);
    return added;
  }

  find(email: string): Customer | undefined {
    return this.known.get(email.toLowerCase());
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
  book.add({ ...shopper, firstName: 'Layla', lastName: 'Haddad' });
  return book;
}
