/** What describes a business account, and its verification. */

import { names } from './names';

export const businessCategories = {
  BusinessCategoryStatus: names('ACTIVE', 'INACTIVE'),
} as const;

/**
 * The catch-all is OTHERS here and in BusinessType, but OTHER among the balance triggers.
 */
export const businessFunding = {
  BusinessFundingType: names('SALES', 'PERSONAL_FUNDS', 'OTHERS'),
} as const;

/**
 * The list has no catch-all, unlike the funding and business types, so a form built on it has to
 * offer an entry that fits.
 */
export const businessIndustries = {
  BusinessIndustry: names(
    'ACCOUNTING_AND_BOOKKEEPING',
    'ADVERTISING',
    'ART_AND_ENTERTAINMENT',
    'BEAUTY_AND_COSMETIC_SERVICES',
    'BIOTECH',
    'BUSINESS_MANAGEMENT',
    'CLEANING_SERVICES',
    'CONSTRUCTION',
    'CONSULTING',
    'CRYPTO',
    'DESIGN',
    'ECOMMERCE',
    'EDUCATION',
    'ENERGY',
    'FINANCIAL_SERVICES',
    'FITNESS',
    'FOOD',
    'HARDWARE',
    'HEALTH_SERVICES',
    'INSURANCE',
    'INVESTMENT',
    'LEGAL',
    'MARKETING',
    'MARKETPLACE',
    'MINING',
    'PROFESSIONAL_SERVICES',
    'REAL_ESTATE',
    'RESEARCH',
    'RETAIL_AND_WHOLESALE',
    'SECURITY',
    'SHOPPING_AND_WAREHOUSING',
    'SPORTS',
    'SOFTWARE_AND_TECHNOLOGY',
    'TRANSPORTATION',
    'TRAVEL',
  ),
} as const;

/**
 * BUSINESS_OWNER is also an account entity type, while BUSINESS_PRIMARY_OWNER is not; a check for
 * owners in general has to name both.
 */
export const businessOwnership = {
  BusinessOwnershipType: names('BUSINESS_PRIMARY_OWNER', 'BUSINESS_OWNER'),
} as const;

export const businessStructures = {
  BusinessStructure: names('SOLE_PROPRIETORSHIP', 'LLC', 'CORPORATION', 'PARTNERSHIP', 'COOP'),
} as const;

export const businessTypes = {
  BusinessType: names(
    'ONLINE_SELLER_RETAIL_PURCHASING',
    'REWARDS_MAXIMIZER',
    'CORPORATE_GIFTING',
    'CORPORATE_SPENDING_ADMIN',
    'OTHERS',
  ),
} as const;

/**
 * Several outcomes come in more than one form. A test for PASS alone misses PASS_INTERNATIONAL,
 * and one for FAILED misses SOFT_DECLINE and HARD_DECLINE. What is still missing is told apart
 * too, by PENDING_FORMATION and PENDING_DOCUMENTS.
 */
export const kyb = {
  KybStatus: names(
    'IN_PROGRESS',
    'SUBMITTED_FOR_APPROVAL',
    'PASS',
    'REVIEW',
    'FAILED',
    'SOFT_DECLINE',
    'HARD_DECLINE',
    'PENDING_FORMATION',
    'PENDING_DOCUMENTS',
    'PASS_INTERNATIONAL',
  ),
} as const;
