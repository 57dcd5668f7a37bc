/*
 * A pet's face in a view of 100 units; its children come from the shared `petFace`.
 */
import { layout, View } from 'engine';
import { petFace } from 'ui/pet/petFace';

export class RoleChangeCreatePetUI extends layout(View, { width: 100, height: 100 }, petFace) {}
