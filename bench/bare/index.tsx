import { ApolloClient, gql, HttpLink, InMemoryCache, type TypedDocumentNode } from '@apollo/client';
import { ApolloProvider, useQuery } from '@apollo/client/react';
import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import BigNumber from 'bignumber.js';
import { registerRootComponent } from 'expo';
import i18next from 'i18next';
import { useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';

/** The least that the app's libraries can be asked to do: one live price. The app is measured against it. */

interface Feed {
  M?: string;
  dc: string;
  pr: { bid: string };
}

const COINS: TypedDocumentNode<{ cryptoCurrencies: { symbol: string }[] }> = gql`
  query Coins {
    cryptoCurrencies {
      symbol
    }
  }
`;

const policy = { errorPolicy: 'all' } as const;

const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new HttpLink({ uri: '/graphql', headers: { 'Client-ID': 'kestrova-sandbox' } }),
  defaultOptions: { query: policy, watchQuery: policy, mutate: policy },
});

void i18next.init({
  lng: 'en',
  resources: { en: { translation: { title: 'Bitcoin, one of {{count}} coins' } } },
});

function Price() {
  const { data } = useQuery(COINS);
  const [feed, setFeed] = useState<Feed>();

  useEffect(() => {
    const socket = new WebSocket(`${window.location.origin.replace('http', 'ws')}/ws`);
    socket.onopen = () => {
      const subscriptions = [{ channel: 'pricing', market: 'all_twd' }];
      socket.send(JSON.stringify({ action: 'sub', subscriptions, combineSnapshots: true }));
    };
    socket.onmessage = (message) => {
      const told = JSON.parse(message.data);
      const feeds: Feed[] = Array.isArray(told.pr) ? told.pr : [told];
      const found = feeds.find(({ M }) => M === 'btctwd');
      if (found) setFeed(found);
    };
    return () => socket.close();
  }, []);

  return (
    <ScrollView contentContainerStyle={{ height: 4000 }}>
      <Text>{i18next.t('title', { count: data?.cryptoCurrencies.length ?? 0 })}</Text>
      {feed && (
        <Text>
          {new BigNumber(feed.pr.bid).toFormat(0)} {new BigNumber(feed.dc).times(100).toFixed(2)}%
        </Text>
      )}
    </ScrollView>
  );
}

const Navigation = createStaticNavigation(
  createStackNavigator({ screenOptions: { cardStyle: { flex: 1 } }, screens: { Price } }),
);

registerRootComponent(() => (
  <ApolloProvider client={client}>
    <Navigation />
  </ApolloProvider>
));
