import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { fieldTouch } from '#/platform/look/fieldTouch';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { InjectedTheme } from '#/theme/ThemeContext';
import { ThemeService } from '#/theme/ThemeService';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { StringUtils } from '#/utils/StringUtils';
import { BackArrow } from '../atoms/BackArrow';
import { Button } from '../atoms/Button';
import { useFace } from '../atoms/FaceContext';
import { Icon } from '../atoms/Icon';

const { colors, form, layout } = theme;

export interface SearchBarHandle {
  /** Focuses the field after half a second, when a screen or dialog has finished moving. */
  onFocusTextInput(): void;
}

interface Props
  extends Pick<TextInputProps, 'editable' | 'pointerEvents' | 'onTouchStart' | 'placeholderTextColor'> {
  ref?: Ref<SearchBarHandle>;
  /** The owner keeps the text. */
  searchString?: string;
  onChangeText?: (text: string) => void;
  onSubmit?: (event: { readonly text: string }) => void;
  searchHint?: string;
  autofocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Told of the focus before `onFocus`. */
  triggerEvents?: () => void;
  shouldFocusKeyboard?: boolean;
  showBackArrow?: boolean;
  onLeftButtonPress?: () => void;
  /** Called on a press beside the field. */
  onViewPress?: () => void;
  /** Whether an empty bar shows the microphone. */
  showIconRight?: boolean;
  /** Clears the text. */
  onRightButtonPress?: () => void;
  /** Opens the voice search. */
  triggerModal?: (isOpen: true) => void;
  disableCancel?: boolean;
  /** Cancel stands there from the start. */
  showCancel?: boolean;
  bubbleShowCancel?: (isShown: boolean) => void;
  /** The look of the brand's header: compact and white, with a black glyph. */
  isSearchHeaderEnabled?: boolean;
  searchIconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  searchBarStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
}

const focusDelay = 500;

/** Settled when a bar is created. */
function lookOf({ layout }: InjectedTheme, isIOS: boolean, isInHeader?: boolean) {
  const themeName = ThemeService.getCurrentThemeName;
  const isCustom = layout.getComponentLayout({ name: 'isShowCustomSearchBar', themeName });
  const isWhite = isInHeader || isIOS;
  return {
    box: [(isInHeader ?? isIOS) ? styles.compact : styles.high, isWhite ? styles.white : styles.raised],
    glyph:
      isCustom || isIOS
        ? ({ name: 'search', size: 16 } as const)
        : ({ name: 'android-search', size: 24 } as const),
    glyphColor: isIOS && !isInHeader ? colors.gray : colors.black,
  };
}

/** The app's one search field. */
export const SearchBar = memo(function SearchBar({
  ref,
  searchString = '',
  showIconRight = true,
  disableCancel = false,
  shouldFocusKeyboard = false,
  ...props
}: Props) {
  const { t } = useTranslation();
  const isIOS = useFace().os === 'ios';
  const injectedTheme = useTheme();
  const [look] = useState(() => lookOf(injectedTheme, isIOS, props.isSearchHeaderEnabled));
  const [isCancelShown, setCancelShown] = useState(props.showCancel ?? false);
  const field = useRef<TextInput>(null);
  const focusTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasText = searchString !== '';

  const focusLater = () => {
    focusTimer.current = setTimeout(() => field.current?.focus(), focusDelay);
  };
  useImperativeHandle(ref, () => ({ onFocusTextInput: focusLater }));
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => {
      hidden.remove();
      clearTimeout(focusTimer.current);
    };
  }, []);

  const draws = useRef(0);
  const wasAsked = useRef(false);
  useEffect(() => {
    draws.current += 1;
    if (draws.current === 1 || !shouldFocusKeyboard || wasAsked.current) return;
    wasAsked.current = true;
    focusLater();
  });

  const switchCancel = (isShown: boolean) => {
    if (!isIOS) return;
    setCancelShown(isShown);
    props.bubbleShowCancel?.(isShown);
  };
  const pressRight = () => {
    if (!hasText) {
      props.triggerModal?.(true);
    } else if (props.onRightButtonPress) {
      props.onRightButtonPress();
      focusLater();
    }
  };
  const cancel = () => {
    field.current?.blur();
    if (hasText) props.onRightButtonPress?.();
  };

  const hasCancel = isCancelShown && !disableCancel;
  const rightGlyph = !hasText ? 'mic' : isIOS ? 'cancel' : 'clear';
  return (
    <Pressable
      accessible={false}
      focusable={false}
      style={[styles.bar, props.containerStyle]}
      onPress={props.onViewPress}
    >
      {props.showBackArrow && <BackArrow onBackPress={props.onLeftButtonPress} style={styles.back} />}
      <View style={[styles.box, look.box, hasCancel && styles.besideCancel, props.searchBarStyle]}>
        <Icon
          {...look.glyph}
          color={props.searchIconColor ?? look.glyphColor}
          style={styles.glyph}
          // A bar that only leads elsewhere has no field to go to.
          onPress={props.onViewPress ?? focusLater}
          accessibilityLabel={t('screenTitle:search')}
          {...AutomationUtils.testProps('imgSearchIcon')}
        />
        <TextInput
          ref={field}
          key={t('discovery:searchHint')}
          value={searchString}
          placeholder={props.searchHint ?? t('discovery:searchPlaceHolder')}
          placeholderTextColor={props.placeholderTextColor ?? colors.lightGrayTwo}
          editable={props.editable}
          autoFocus={props.autofocus}
          pointerEvents={props.pointerEvents}
          autoCorrect={false}
          autoCapitalize={isIOS ? 'sentences' : 'none'}
          numberOfLines={1}
          returnKeyType="search"
          submitBehavior="submit"
          maxFontSizeMultiplier={1.5}
          style={[form.textInput, styles.field, props.textInputStyle]}
          onChangeText={props.onChangeText}
          onSubmitEditing={({ nativeEvent }) => {
            if (!props.onSubmit) return;
            props.onSubmit(nativeEvent);
            field.current?.blur();
          }}
          onFocus={() => {
            props.triggerEvents?.();
            props.onFocus?.();
            if (hasText) switchCancel(true);
          }}
          onBlur={() => {
            props.onBlur?.();
            switchCancel(false);
          }}
          {...fieldTouch.whenStarted(props.onTouchStart)}
          {...AutomationUtils.testProps('tiSearchInput')}
        />
        {(showIconRight || hasText) && (
          <View {...fieldTouch.keepsFocus}>
            <Button
              type="ghost"
              icon={rightGlyph}
              iconSize={16}
              iconColor={hasText ? colors.gray : colors.black}
              containerStyle={styles.rightButton}
              onPress={pressRight}
              accessibilityLabel={t(hasText ? 'clear' : 'discovery:searchByVoice')}
              testIdButton={`ico${rightGlyph}`}
            />
          </View>
        )}
      </View>
      {hasCancel && (
        <View {...fieldTouch.keepsFocus}>
          <Button
            type="ghost"
            title={StringUtils.toTitleCase(t('cancel'))}
            titleStyle={styles.cancelTitle}
            containerStyle={styles.borderless}
            onPress={cancel}
            testIdButton="btnCancel"
          />
        </View>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  back: { marginStart: 16 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.lightGrayTwo,
    borderRadius: 8,
    marginHorizontal: layout.navToolbarPadding,
  },
  besideCancel: { marginHorizontal: 0, marginStart: 16 },
  compact: { height: 36 },
  high: { height: 48 },
  white: { backgroundColor: colors.white },
  raised: {
    backgroundColor: colors.whiteSmoke,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 2.62,
    elevation: 4,
  },
  glyph: { marginStart: 12, marginEnd: 8 },
  field: {
    flex: 1,
    height: '100%',
    minWidth: 0,
    padding: 0,
    fontSize: 16,
    color: colors.jaguar,
    // A browser would frame the field inside its box; the caret shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  rightButton: { borderWidth: 0, paddingHorizontal: 12 },
  borderless: { borderWidth: 0 },
  cancelTitle: { color: colors.primaryColor },
});
