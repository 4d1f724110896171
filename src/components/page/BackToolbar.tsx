import { useAppNavigation } from '#/navigation/AppNavigation';
import { NavToolbar } from '../molecules/NavToolbar';

/** A title, and the arrow that leads back. */
export function BackToolbar({ title, onBack }: { title?: string; onBack?: () => void }) {
  const navigation = useAppNavigation();
  return <NavToolbar displayBackArrow title={title} onBackPress={onBack ?? navigation.goBack} />;
}
