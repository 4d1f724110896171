import { inBody, userCall } from '#/api/commerceCall';
import { UserRepository } from '#/api/UserRepository';
import { profileTurns } from './profileTurns';

export interface ProfileUpdate {
  readonly firstName: string;
  readonly lastName: string;
  readonly gender: string;
  /** Without its dialling code; empty when it stays as it is. */
  readonly mobileNo: string;
  readonly isdCode: string;
  readonly dateOfBirthDay: string;
  readonly dateOfBirthMonth: string;
  readonly isGCC: boolean;
  readonly isLoyaltyUpdateEnabled: boolean;
}

function profileFields({ lastName, firstName, gender, mobileNo, isdCode, isGCC, ...gulf }: ProfileUpdate) {
  const { dateOfBirthDay, dateOfBirthMonth, isLoyaltyUpdateEnabled } = gulf;
  return {
    lastName,
    firstName,
    gender,
    ...(isGCC && dateOfBirthDay && dateOfBirthMonth && { dateOfBirthDay, dateOfBirthMonth }),
    ...(isGCC && { isLoyaltyUpdateEnabled }),
    ...(mobileNo && { mobileNumber: isdCode + mobileNo }),
  };
}

/** Changes to the account that a form sends by itself: a password never travels in an action. */
export const UserService = {
  updateUserProfile: (update: ProfileUpdate) =>
    profileTurns.run(async () => UserRepository.updateProfile(inBody(await userCall(profileFields(update))))),
  changeUserPassword: async (passwords: { readonly old: string; readonly new: string }) =>
    UserRepository.changePassword(inBody(await userCall(passwords))),
};
