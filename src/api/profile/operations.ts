import { graphql, type ResultOf } from '../graphql';

/** The member's whole profile. Whoever needs a part of it reads this query from the cache. */
export const SIMPLE_USER_QUERY = graphql(`
  query UserProfileQuery {
    me {
      simpleUser {
        id
        sn
        avatarUrl
        avatarNftSn
        nationality
        identityType
        identityNumber
        fullName
        birthday
        gender
        phoneCountryCode
        phoneNumber
        phone
        email
        accountLevel
        isZuvioAgent
        isActivated
        invoice {
          carrierType
          phoneBarcode
          npoCode
          employerId
        }
        kyc {
          kycState
          secondaryIdType
          profileVerified
          photoIdApproved
          photoIdBackApproved
          selfieWithIdApproved
          secondaryIdApproved
          phoneContactApproved
          photoIdSubmitted
          photoIdBackSubmitted
          selfieWithIdSubmitted
          secondaryIdSubmitted
        }
        anyKycRejected
        kycRejected {
          photoId
          photoIdBack
          selfieWithId
          secondaryId
          bankAccount
        }
        dittoIsClear {
          photoId
          photoIdBack
          selfieWithId
          secondaryId
        }
        withdrawalBankAccount {
          status
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
          bankAccountName
          intraBank
        }
        usdBankAccount {
          status
          bankCode
          bankName
          bankBranchCode
          bankBranchName
          bankAccountNumber
        }
        lineBankAccount {
          bankAccountName
        }
        twoFactorType
        isLatestTOUAgreed
        arcNumber
        hasNft
        appTwoFactorSetup
        smsTwoFactorSetup
      }
    }
  }
`);

type Profile = NonNullable<ResultOf<typeof SIMPLE_USER_QUERY>['me']>['simpleUser'];

export type SimpleUser = NonNullable<Profile>;

/** Feature flags. */
export const AvailableFeaturesQuery = graphql(`
  query Available_Features {
    availableFeatures {
      available_features
      status {
        feature
        value
      }
    }
  }
`);
