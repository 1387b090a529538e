import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureScale, captureView } from '@/platform/capture';
import { hiddenProps } from '@/platform/control';
import type { ShareCardData } from './cardFigures';
import { SHARE_CARD_HEIGHT, SHARE_CARD_WIDTH, ShareCard } from './ShareCard';

const PICTURE = { width: 1440, height: 2160 };

/** Takes a picture of a `ShareCardExport`, and returns the URI of its PNG. */
export const captureShareCard = (copy: View) => captureView(copy, PICTURE);

/** An off-screen copy of the card, laid out large enough to be sharp in the picture that is taken of it. */
export function ShareCardExport({ data, ref }: { data: ShareCardData; ref: Ref<View> }) {
  const scale = captureScale(SHARE_CARD_WIDTH, PICTURE.width);
  const size = { width: SHARE_CARD_WIDTH * scale, height: SHARE_CARD_HEIGHT * scale };
  return (
    <View {...hiddenProps(true)} style={[styles.aside, { start: -size.width - 100 }]}>
      {/* Without `collapsable={false}`, Android removes this view, and nothing can be captured. */}
      <View ref={ref} collapsable={false} style={[styles.wrapper, size]}>
        <View style={{ transform: [{ scale }] }}>
          <ShareCard data={data} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  aside: { position: 'absolute', top: 0 },
  wrapper: { alignItems: 'center', justifyContent: 'center' },
});
