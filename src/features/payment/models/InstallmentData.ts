/*
 * Declares an instalment offer as nested records: the offer holds bank details, these hold a list
 * of banks, and a bank holds its plans. The details of one bank stand beside that list, in
 * `installmentDetails`, not inside it.
 */
import { EmiPlanList } from '#/models/EmiPlanList';
import { many, model, one, required, text } from '#/utils/model';
import { InstallmentDetail } from './InstallmentDetail';

/** One bank of the offer. */
export class EMIPartnerBankList extends model('EMIPartnerBankList', {
  emiPlanList: one(() => EmiPlanList, 'emiPlanList'),
  issuerCode: text('issuerCode'),
  name: text('name'),
}) {}

/**
 * Wraps the list of banks, which is marked as required.
 */
export class EMIBankDetails extends model('EMIBankDetails', {
  emiPartnerBankList: required(many(() => EMIPartnerBankList, 'emiPartnerBankList')),
}) {}

/** The instalments that banks offer for this basket. */
export class InstallmentData extends model('installmentData', {
  emiBankDetails: one(() => EMIBankDetails, 'emiBankDetails'),
  bankSystem: text('bankSystem'),
  issuerCode: text('issuerCode'),
  installmentDetails: one(() => InstallmentDetail, 'installmentDetails'),
}) {}
