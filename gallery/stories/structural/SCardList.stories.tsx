import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCardList } from '@/components/lists/SCardList';
import { SText } from '@/components/text/SText';
import { showAlert } from '../../kit/alerts';
import { select, style } from '../../kit/controls';
import { story, type Values } from '../../kit/story';

export default { title: 'SCardList' };

const controls = {
  style: style(),
  strategy: select('onCardDismissed', ['reinjectToBottom', 'reinjectToTop', 'dismissAndAlert', 'doNothing']),
};

const CARD_LENGTH = 216;

function CardList({ strategy, ...props }: Values<typeof controls>) {
  const [data, setData] = useState([0, 1, 2, 3, 4].map(id => ({ id })));
  const dismiss = (card: { id: number }) => {
    const others = data.filter(({ id }) => id !== card.id);
    if (strategy === 'reinjectToBottom') setData([...others, card]);
    if (strategy === 'reinjectToTop') setData([card, ...others]);
    if (strategy === 'dismissAndAlert') {
      showAlert(`Index dismissed: ${card.id}`);
      setData(others);
    }
  };
  return (
    <SCardList
      {...props}
      data={data}
      extraData={data}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, index) => ({ length: CARD_LENGTH, offset: CARD_LENGTH * index, index })}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <SText align="center">{String(item.id)}</SText>
        </View>
      )}
      ListHeaderComponent={<View style={styles.header} />}
      ListFooterComponent={<View style={styles.footer} />}
      onCardDismissed={dismiss}
    />
  );
}

export const Default = { name: 'default', ...story(controls, CardList) };

const styles = StyleSheet.create({
  card: {
    height: 200,
    marginTop: 16,
    marginHorizontal: 16,
    justifyContent: 'center',
    backgroundColor: '#f23',
  },
  header: { height: 400, backgroundColor: '#ff3' },
  footer: { height: 100, marginTop: 16, backgroundColor: '#3ff' },
});
