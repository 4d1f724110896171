import { useCallback, useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { SearchBar, type SearchBarHandle } from '#/components/molecules/SearchBar';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { ConfigHelper } from '#/config/ConfigHelper';
import { HomeSelector } from '#/features/home/HomeSelector';
import { useModel } from '#/features/modelSelector';
import { RecommendationSelector } from '#/features/recommendations/RecommendationSelector';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { searchEvents } from '../searchEvents';
import { DefaultSearchList } from './lists/DefaultSearchList';
import { usePicks } from './picks/usePicks';
import { useRecentSearches } from './picks/useRecentSearches';
import { SuggestionsContent } from './suggestions/SuggestionsContent';
import { searchVariant } from './suggestions/searchVariant';
import { useSuggestions } from './suggestions/useSuggestions';
import { SpeechToText } from './voice/SpeechToText';

export interface SearchScreenParams {
  /** True asks for the keyboard, false for the voice search. */
  readonly shouldFocusKeyboard?: boolean;
}

/** Where the shopper types or speaks, and picks from what is suggested. */
export function SearchScreen({ navigation, route: { params } }: ScreenProps<SearchScreenParams>) {
  const dispatch = useDispatch();
  const isIOS = PlatformUtils.isIOS();
  const isInFront = useIsInFront();
  const variant = searchVariant(useSelector(RecommendationSelector.getVariantsForSearchDropdown)?.slotNodeId);
  const departments = useModel(HomeSelector.getDepartments);

  const field = useSuggestions(variant);
  const { searchString, suggestions, initiateSuggestions, updateSearchString, onCloseSearchPress } = field;
  const { recentSearches, addRecentSearch, clearRecentSearches } = useRecentSearches();
  const picks = usePicks(variant, field, addRecentSearch);

  const bar = useRef<SearchBarHandle>(null);
  const [isBarActive, setBarActive] = useState(false);
  const [isModalVisible, setModalVisible] = useState(
    () => Object.keys(params).length > 0 && !params.shouldFocusKeyboard,
  );
  if (isModalVisible && !isInFront) setModalVisible(false);
  const triggerVoiceModal = useCallback((isVisible: boolean) => {
    setModalVisible(isVisible);
    if (!isVisible) bar.current?.onFocusTextInput();
  }, []);
  // A panel that is slow to leave keeps the focus from the bar.
  const focusAgain = useCallback(() => {
    if (navigation.isFocused()) bar.current?.onFocusTextInput();
  }, [navigation]);
  const repeatSearch = useCallback(
    (text: string) => {
      initiateSuggestions(text);
      bar.current?.onFocusTextInput();
    },
    [initiateSuggestions],
  );

  useOnFocus(() => {
    dispatch(searchEvents.screen());
    // Android's reports count the start of the move as well as its end.
    if (!isIOS) dispatch(searchEvents.screen());
    if (params.shouldFocusKeyboard) bar.current?.onFocusTextInput();
  });
  useEffect(
    () =>
      navigation.onBlur(() => {
        setModalVisible(false);
        if (!isIOS) navigation.setParams({ shouldFocusKeyboard: false });
      }),
    [navigation, isIOS],
  );

  const content = searchString.trim() ? (
    suggestions && (
      <SuggestionsContent
        variant={variant}
        suggestions={suggestions}
        updateSearchString={updateSearchString}
        onQuerySuggestionPress={picks.onQuerySuggestionPress}
        onSuggestionPress={picks.onSuggestionPress}
        onTopResultPress={picks.onTopResultPress}
      />
    )
  ) : (
    <DefaultSearchList
      recentSearches={recentSearches}
      departments={departments}
      showDepartments
      onRecentSearchClicked={repeatSearch}
      clearRecentSearches={clearRecentSearches}
      onDepartmentPress={picks.onDepartmentPress}
    />
  );

  const hasSearchHeader = ConfigHelper.isSearchHeaderEnabled();
  return (
    <KeyboardAvoidingView
      style={styles.screen}
      behavior={isIOS ? 'padding' : undefined}
      {...AutomationUtils.testProps('savContainer')}
      accessible={false}
    >
      <StatusBarView />
      {isIOS && !hasSearchHeader && !isBarActive && <NavToolbar logo />}
      <SearchBar
        ref={bar}
        searchString={searchString}
        // The bar takes the focus half a second late: by then another screen may lie over it.
        editable={isInFront}
        showBackArrow={hasSearchHeader}
        disableCancel={isIOS}
        showIconRight={!isBarActive}
        searchBarStyle={isBarActive ? styles.activeBar : styles.bar}
        bubbleShowCancel={setBarActive}
        triggerEvents={() => isInFront && dispatch(searchEvents.fieldFocused(variant))}
        triggerModal={triggerVoiceModal}
        onChangeText={initiateSuggestions}
        onSubmit={picks.onSubmit}
        onRightButtonPress={onCloseSearchPress}
        onLeftButtonPress={() => {
          navigation.goBack();
          onCloseSearchPress();
        }}
      />
      {/* The spinner leaves the bar within reach: on a bad line the shopper can still clear it or go back. */}
      <View style={styles.screen}>
        {isInFront && (
          <ContentStateView
            error={field.errorMessage}
            onErrorPress={field.onRetryPress}
            renderComponent={content}
          />
        )}
        <SpinnerOverlay visible={field.loading} />
      </View>
      <SpeechToText
        isModalVisible={isModalVisible}
        updateModal={triggerVoiceModal}
        onDismiss={focusAgain}
        updateSearchString={updateSearchString}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  bar: { height: 48 },
  activeBar: { height: 40 },
});
