import { many, model, required, settable } from '#/utils/model';
import { NavigationNode } from './NavigationNode';

export class NavigationModel extends model('NavigationModel', {
  navNodes: settable(required(many(() => NavigationNode, 'navNodes'))),
}) {}
