import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { GlyphName } from '#/theme/icons/glyphs';
import { theme } from '#/theme/theme';

const { coolGray } = theme.colors;
const { testProps } = AutomationUtils;

interface Props {
  icon: GlyphName;
  title: string;
  /** A text, or a view of the caller's own. */
  children: ReactNode;
}

/** One line, and more under it for whoever presses its chevron. */
export function ExpandableMessageSection({ icon, title, children }: Props) {
  const [shouldExpand, setExpand] = useState(false);
  return (
    <>
      <View style={styles.header}>
        <Icon name={icon} size={20} color={coolGray} {...testProps(icon)} />
        <Text style={[styles.grey, styles.title]} {...testProps('txtMessage')}>
          {title}
        </Text>
        <Touchable
          role="button"
          accessibilityLabel={title}
          aria-expanded={shouldExpand}
          style={styles.caret}
          onPress={() => setExpand(!shouldExpand)}
        >
          <Icon
            name={shouldExpand ? 'chevron-up' : 'chevron-down'}
            size={16}
            color={coolGray}
            {...testProps('icoCaret')}
          />
        </Touchable>
      </View>
      {shouldExpand && (
        <View style={styles.content} {...testProps('viwContent')} accessible={false}>
          {typeof children === 'string' ? (
            <Text style={styles.grey} {...testProps('txtSection')}>
              {children}
            </Text>
          ) : (
            children
          )}
        </View>
      )}
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  title: { flex: 1, paddingVertical: 8 },
  grey: { color: coolGray },
  caret: { padding: 14, marginEnd: -14 },
  content: { marginHorizontal: 28, marginBottom: 12 },
});
