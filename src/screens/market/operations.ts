import { graphql } from '@/api/graphql';

export const GET_TRENDS = graphql(`
  query MarketScreen_GetTrends($currencies: [CryptoCurrency]!, $currency: FiatCurrency) {
    trendsByCurrenciesV2(
      currencies: $currencies
      quoteCurrency: $currency
      duration: DAY
      precisionInHour: 6
    ) {
      data {
        datetime
        price
      }
      baseCurrency
      duration
    }
  }
`);

export const GET_TREND = graphql(`
  query TrendView_GetTrend(
    $currency: CryptoCurrency!
    $duration: Duration
    $precisionInHour: Int
    $fiatCurrency: FiatCurrency
  ) {
    trendByQuote(
      currency: $currency
      quoteCurrency: $fiatCurrency
      duration: $duration
      precisionInHour: $precisionInHour
    ) {
      data {
        price
        datetime
      }
      baseCurrency
    }
  }
`);

export const GET_CAMPAIGNS = graphql(`
  query LandingScreen_GetCampaigns {
    campaigns {
      url
      banner_url
      mobile_banner_url
      browser
      name
    }
  }
`);
