import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyState, type EmptyStateProps } from '../states/EmptyState';
import { LoadFailed } from '../states/LoadFailed';
import type { Load } from '../states/page-load';
import { SkeletonList } from '../states/Skeleton';
import { Palette, Spacing } from '../tokens/design-tokens';
import { DockedFoot, type DockedFootProps } from './DockedFoot';
import { KeyboardAvoider } from './KeyboardAvoider';
import { PageScroll } from './PageScroll';
import { ScreenBar, type ScreenBarProps } from './ScreenBar';
import { AboveFootContext, useBottomInset } from './use-insets';
import { useRefreshControl } from './use-refresh-control';

interface Props<Data> extends ScreenBarProps, DockedFootProps {
  /** A function is only called once the load is ready, with its data. */
  children?: ReactNode | ((data: Data) => ReactNode);
  /** Without it the content shows at once. */
  load?: Load<Data>;
  /** Shown while loading, in the shape of the content. Rows by default. */
  placeholder?: ReactNode;
  /** Only considered once the load is ready. */
  isEmpty?: boolean;
  empty?: EmptyStateProps;
  /** Stays under the bar in every state: tabs, a search field. */
  header?: ReactNode;
  /** Off for content that scrolls by itself or fills the page: a list, a map. */
  scrolls?: boolean;
  /** Such content also lies behind the home bar, and keeps its own end clear of it with `useBottomInset`. */
  reachesEnd?: boolean;
  /** Gives the content the page's margins, and a gap between its children. */
  isPadded?: boolean;
  /** White, or the light grey that cards are on. */
  ground?: 'surface' | 'page';
  /** Replaces `ground`, for a feature with a look of its own. */
  groundColor?: string;
  /** Pull to refresh. A list that scrolls by itself uses `useRefreshControl`. */
  onRefresh?: () => Promise<unknown>;
  /** Keeps the button and the footer on an empty page, where they add the first entry. */
  keepsFootWhenEmpty?: boolean;
  /** Rendered over the page in every state: sheets, `Loading`. */
  overlay?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  scrollProps?: ScrollViewProps & { ref?: Ref<ScrollView> };
  testID?: string;
}

const paddingBelow = (style: StyleProp<ViewStyle>): number => {
  const { paddingBottom, paddingVertical, padding } = StyleSheet.flatten(style);
  return Number(paddingBottom ?? paddingVertical ?? padding ?? 0);
};

/** The frame of every page: top bar, body in one of its four states, docked foot. */
export function Screen<Data = unknown>(props: Props<Data>) {
  const { load, children, scrolls = true, ground = 'surface' } = props;
  const refreshControl = useRefreshControl(props.onRefresh);
  const status = load?.status ?? 'ready';
  const state = status === 'ready' && props.isEmpty ? 'empty' : status;
  const hasFoot = state === 'ready' || (state === 'empty' && props.keepsFootWhenEmpty);
  const inset = useBottomInset();
  // Without a foot a page scrolls behind the home bar, and ends above it.
  const endsBehindBar =
    !(hasFoot && (props.button || props.footer)) && (state !== 'ready' || scrolls || props.reachesEnd);
  const room = endsBehindBar ? inset : 0;

  function renderBody() {
    if (state === 'loading') {
      return (
        <View style={styles.placeholder}>{props.placeholder ?? <SkeletonList count={6} style={styles.padded} />}</View>
      );
    }
    if (state !== 'ready') {
      return (
        <ScrollView
          key={state}
          refreshControl={refreshControl}
          contentContainerStyle={[styles.grows, { paddingBottom: room }]}
        >
          {state === 'failed' ? (
            <LoadFailed hasPicture isFault={load?.isFault} onRetry={() => load?.reload()} />
          ) : (
            <EmptyState {...props.empty} />
          )}
        </ScrollView>
      );
    }
    const content = typeof children === 'function' ? children(load?.data as Data) : children;
    const look = [props.isPadded && styles.padded, props.contentStyle];
    if (!scrolls) return <View style={[styles.fills, look]}>{content}</View>;
    return (
      <PageScroll
        refreshControl={refreshControl}
        contentContainerStyle={[styles.grows, look, room > 0 && { paddingBottom: paddingBelow(look) + room }]}
        {...props.scrollProps}
      >
        {content}
      </PageScroll>
    );
  }

  const isMessage = state === 'empty' || state === 'failed';
  return (
    <KeyboardAvoider
      testID={props.testID}
      style={[styles.fills, { backgroundColor: props.groundColor ?? Palette[isMessage ? 'surface' : ground] }]}
    >
      <ScreenBar {...props} />
      {props.header}
      <AboveFootContext value={!endsBehindBar}>
        <View style={styles.fills}>{renderBody()}</View>
      </AboveFootContext>
      {!endsBehindBar && (
        <DockedFoot button={hasFoot && props.button} footer={hasFoot && props.footer} isBare={!!props.groundColor} />
      )}
      {props.overlay}
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({
  fills: { flex: 1 },
  grows: { flexGrow: 1 },
  placeholder: { flex: 1, overflow: 'hidden' },
  padded: { padding: Spacing.base, gap: Spacing.base },
});
