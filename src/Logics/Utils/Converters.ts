export * from '../../Utils/Converters';
